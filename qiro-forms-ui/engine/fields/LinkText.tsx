import { TextLink } from '@zek/responsive-common-ui/text-link';
import { InfoText } from './InfoText.tsx';

export interface LinkTextProps {
  /** A text whose part between "<0>" and "</0>" is the link. */
  text: string;
  onClick: () => void;
}

/** A paragraph with a link in it. */
export function LinkText({ text, onClick }: LinkTextProps) {
  const [before = '', link = '', after = ''] = text.split(/<0>|<\/0>/);
  return (
    <InfoText>
      {before}
      <TextLink onClick={onClick}>{link}</TextLink>
      {after}
    </InfoText>
  );
}
