import { type OnDemandComponent, onDemand } from '@zek/responsive-common-ui/on-demand';
import type { ComponentType, ReactNode } from 'react';
import { ErrorSplashScreen } from './ErrorSplashScreen.tsx';
import { guarded } from './Guarded.tsx';

/**
 * A screen, or a part of one, whose code is loaded when it first shows. Where the connection is lost meanwhile,
 * the participant can try again.
 */
export function loadScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Placeholder?: () => ReactNode,
): OnDemandComponent<Props> {
  return onDemand(async () => guarded(await load()), { Placeholder, Failure: LoadFailure });
}

const LoadFailure = ({ retry }: { retry: () => void }) => <ErrorSplashScreen handleOnRefresh={retry} />;
