import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react';

interface Substitutes {
  Placeholder?: () => ReactNode;
  /** Shown where the code could not be loaded; without it, the failure is thrown. */
  Failure?: () => ReactNode;
}

interface Code<Props> extends Substitutes {
  load: () => Promise<ComponentType<Props>>;
  Loaded?: ComponentType<Props>;
}

/**
 * A component whose code is loaded when it first shows. React's `lazy` keeps a placeholder for at least 300 ms,
 * however fast the code comes; here it gives way at once.
 */
export function onDemand<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  substitutes?: Substitutes,
): (props: Props) => ReactNode {
  const code: Code<Props> = { load, ...substitutes };
  return (props) => <OnDemand code={code} props={props} />;
}

function OnDemand<Props extends object>({ code, props }: { code: Code<Props>; props: Props }) {
  const [Content, setContent] = useState(() => code.Loaded);

  useLayoutEffect(() => {
    if (code.Loaded) return;
    code.load().then(
      (component) => {
        code.Loaded = component;
        setContent(() => component);
      },
      (error) =>
        setContent(() => {
          if (code.Failure) return code.Failure;
          throw error;
        }),
    );
  }, [code]);

  if (Content) return <Content {...props} />;
  return code.Placeholder && <code.Placeholder />;
}
