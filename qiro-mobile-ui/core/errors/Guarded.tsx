import { ErrorBoundary } from '@zek/responsive-common-ui/error-boundary';
import type { ComponentType, ReactNode } from 'react';
import { resources } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { ErrorSplashScreen } from './ErrorSplashScreen.tsx';

/** A screen or dialog that cannot be drawn says so in its own place. Refresh asks for all data anew. */
export const Guarded = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary Failure={DrawingFailure}>{children}</ErrorBoundary>
);

function DrawingFailure({ retry }: { retry: () => void }) {
  const dispatch = useAppDispatch();
  return (
    <ErrorSplashScreen
      handleOnRefresh={() => {
        dispatch(resources.invalidate());
        retry();
      }}
    />
  );
}

/** Guards a component wherever it shows. */
export const guarded =
  <Props extends object>(Screen: ComponentType<Props>) =>
  (props: Props) => (
    <Guarded>
      <Screen {...props} />
    </Guarded>
  );
