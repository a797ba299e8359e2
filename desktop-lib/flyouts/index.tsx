import '@zek/responsive-common-ui/tokens.css';
import { GcFlyout, type GcFlyoutProps } from './GcFlyout.tsx';
import { Rect } from './Rect.ts';
import { Selector } from './Selector.tsx';

type FlyoutProps = Omit<GcFlyoutProps, 'type'>;

const doNothing = () => {};

/** Information with a title, which stays until somebody closes it. */
export const FlyoutArea = ({ onClick = doNothing, ...props }: Omit<FlyoutProps, 'arrowSize'>) => (
  <GcFlyout {...props} onClick={onClick} type="area" arrowSize="big" />
);

/** A tooltip with an arrow. */
export const FlyoutArrow = (props: FlyoutProps) => <GcFlyout {...props} type="arrow" />;

/** A tooltip without an arrow. */
export const FlyoutBox = (props: FlyoutProps) => <GcFlyout {...props} type="box" />;

type FlyoutMenuProps = Omit<FlyoutProps, 'arrowSize' | 'flyoutPosition'> & {
  actions: FlyoutProps['actions'];
};

/** A list of links. */
export const FlyoutMenu = (props: FlyoutMenuProps) => (
  <GcFlyout {...props} type="menu" arrowSize="mid" flyoutPosition="bottom" />
);

/** A warning, under a field for example, that is opened and closed from outside. */
export const FlyoutWarning = ({ onChange = doNothing, ...props }: Omit<FlyoutProps, 'arrowSize'>) => (
  <GcFlyout {...props} onChange={onChange} type="warning" arrowSize="mid" />
);

/** A panel beside an anchor that stands elsewhere on the page: a `Selector`, whose `Rect` it is given. */
export const FlyoutGlobal = Object.assign(
  ({ onClick = doNothing, arrowSize = 'big', ...props }: FlyoutProps & { selectorRect: Rect }) => (
    <GcFlyout {...props} onClick={onClick} arrowSize={arrowSize} type="global" />
  ),
  { Rect, Selector },
);
