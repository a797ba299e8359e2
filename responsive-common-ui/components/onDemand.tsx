import { type ComponentType, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { isReachable } from '../lifecycle/isReachable.ts';

interface Substitutes {
  Placeholder?: () => ReactNode;
  /**
   * Shown where the code could not be loaded; `retry` asks for it again, if need be with a new page. Without it, the
   * failure is thrown.
   */
  Failure?: (props: { retry: () => void }) => ReactNode;
}

interface Code<Props> extends Substitutes {
  Loaded?: ComponentType<Props>;
  /** Ends once `Loaded` is there. */
  load: () => Promise<void>;
}

export interface OnDemandComponent<Props> {
  (props: Props): ReactNode;
  /** Loads the code before it shows. Where that fails, it is asked for again when it does. */
  preload: () => Promise<void>;
}

/**
 * A component whose code is loaded when it first shows. React's `lazy` keeps a placeholder for at least 300 ms,
 * however fast the code comes; here it gives way at once.
 */
export function onDemand<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  substitutes?: Substitutes,
): OnDemandComponent<Props> {
  const code: Code<Props> = {
    ...substitutes,
    async load() {
      if (code.Loaded) return;
      // In some browsers, what fails now could only come with a new page, without what was entered on this one.
      if (!navigator.onLine && !(await isReachable())) throw new Error('There is no connection');
      code.Loaded = await load();
    },
  };
  return Object.assign((props: Props) => <OnDemand code={code} props={props} />, {
    preload: () => code.load().catch(() => {}),
  });
}

type Progress = 'loading' | 'loaded' | 'failed';

function OnDemand<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const { Loaded, Placeholder, Failure } = code;
  const [progress, setProgress] = useState<Progress>(Loaded ? 'loaded' : 'loading');

  const isRetried = useRef(false);

  useLayoutEffect(() => {
    if (progress !== 'loading') return;
    code.load().then(
      () => setProgress('loaded'),
      async (error) => {
        // Some browsers keep a module that has failed for as long as the page lives.
        if (isRetried.current && (await isReachable())) window.location.reload();
        // Thrown while this is drawn, the error reaches the boundary around it.
        setProgress(() => {
          if (code.Failure) return 'failed';
          throw error;
        });
      },
    );
  }, [code, progress]);

  function retry() {
    isRetried.current = true;
    setProgress('loading');
  }

  if (Loaded) return <Loaded {...props} />;
  if (progress === 'failed') return Failure && <Failure retry={retry} />;
  return Placeholder && <Placeholder />;
}
