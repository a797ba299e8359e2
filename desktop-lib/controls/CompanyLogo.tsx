import { classes } from '@zek/responsive-common-ui/classes';
import { readStorage } from '@zek/responsive-common-ui/host';
import './CompanyLogo.css';

export interface CompanyLogoProps {
  align?: 'left' | 'right';
  alt?: string;
  className?: string;
  /** The ending of the image file. */
  extension?: string;
  /** The name of the mark's attribute, and what its value begins with. */
  qaLocator?: string;
  qaString?: string;
  size?: 'small' | 'large';
  /** The image's address. Without it, the logo of the participant's company shows. */
  src?: string;
}

// Later changes of what is stored reach no logo.
const baseUrl = readStorage('baseUrl', 'session') ?? '/DRAVWebApp';
const bookCode = readStorage('bookCode', 'session') ?? '';

/** The logo of the participant's company. */
export function CompanyLogo({
  align = 'right',
  alt = 'Company logo',
  className,
  extension = 'gif',
  qaLocator = 'data-unique',
  qaString = 'qa',
  size = 'small',
  src,
}: CompanyLogoProps) {
  const ownLogo = `${baseUrl}/com/kol/drav/companies/${encodeURIComponent(bookCode)}/images/logo_${size}.${extension}`;
  return (
    <div
      className={classes('gc-company-logo', className)}
      data-align={align}
      {...{ [qaLocator]: `${qaString}-company-logo` }}
    >
      <img className="gc-company-logo-image" src={src || ownLogo} alt={alt} />
    </div>
  );
}
