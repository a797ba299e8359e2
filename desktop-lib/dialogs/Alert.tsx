import { AlertBody, type AlertBodyProps } from './AlertBody.tsx';

export interface AlertProps extends AlertBodyProps {
  size?: 'small' | 'large';
  /** Tints the message in the colour of its type. */
  colored?: boolean;
}

/** A framed message. */
export function Alert({ type = 'success', size = 'large', colored = true, ...rest }: AlertProps) {
  // Pages find alerts by exactly this text, with the blank at its end.
  const name = `gc-alert-common ${type} ${size} ${colored ? 'colored' : ''}`;
  return (
    <div className={name} data-unique={name}>
      <AlertBody {...rest} type={type} size={size} />
    </div>
  );
}
