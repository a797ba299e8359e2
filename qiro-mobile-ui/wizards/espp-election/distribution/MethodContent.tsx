/*
 * Draws what appears under a distribution method once it is chosen. A switch on the method's code
 * adds to the plain description: the account for PW_ACCOUNT, the fees for the two wires, the
 * registered name for DIRECT_REGISTRATION. Accounts and fees come in as props from the step, while
 * the election and the name on the certificate are read from useEspp.
 */
import { Selector, SkeletonPreloader, TextInput } from '@zek/responsive-common-ui';
import type { Row } from '@zek/responsive-common-ui/resources';
import { DISTRIBUTION_TYPE } from '#core/wizards/distribution.ts';
import text from '../../frame/wizardText.module.css';
import { t } from '../../texts/index.ts';
import { useEspp } from '../EsppContext.ts';
import type { DistributionAccount } from '../esppRecords.ts';
import { descriptionOf } from './distributionMethods.ts';
import styles from './MethodContent.module.css';
import { domesticWireFeeText, internationalWireFeeText } from './wireFees.ts';

export interface MethodContentProps {
  /**
   * The code of a method, for kept shares or for the cash of a sale. Codes without a case of their
   * own get just their description.
   */
  method: string;
  /** Those that can take the shares, or the cash. */
  accounts: readonly DistributionAccount[];
  /**
   * Called from the selector, which is drawn only for two accounts or more.
   */
  chooseAccount: () => void;
  /**
   * Without data or with an empty list there is no schedule, and the fee texts come out empty.
   */
  wireFees: { data: readonly Row[] | undefined; isLoading: boolean };
}

/** What the participant has to know, or to say, of the chosen way. */
export function MethodContent({ method, wireFees, ...accounts }: MethodContentProps) {
  const { election } = useEspp();
  // Only the first row is read as the fee schedule.
  const [schedule] = wireFees.data ?? [];
  const description = <p className={text.body}>{descriptionOf(method)}</p>;
  switch (method) {
    // This code occurs for both types, so a sale gets a text about cash in place of the usual
    // description.
    case 'PW_ACCOUNT':
      return (
        <>
          {election.distributionType === DISTRIBUTION_TYPE.SELL_SHARES ? (
            <p className={text.body}>{t('wizard.espp.distribution.method.desc.PW_ACCOUNT.cash.select')}</p>
          ) : (
            description
          )}
          <Account {...accounts} />
        </>
      );
    case 'US_WIRE':
    case 'INT_WIRE':
      return (
        <>
          {description}
          {wireFees.isLoading ? (
            <div className={styles.loading}>
              {['96%', '92%', '94%'].map((width) => (
                <SkeletonPreloader key={width} style={{ width, height: 16 }} />
              ))}
            </div>
          ) : (
            <p className={text.body} data-formatted>
              {method === 'US_WIRE' ? domesticWireFeeText(schedule) : internationalWireFeeText(schedule)}
            </p>
          )}
        </>
      );
    case 'DIRECT_REGISTRATION':
      return (
        <>
          {description}
          <Certificate />
        </>
      );
    default:
      return description;
  }
}

function Account({ accounts, chooseAccount }: Pick<MethodContentProps, 'accounts' | 'chooseAccount'>) {
  const { election } = useEspp();
  const label = t('wizard.espp.distribution.method.modal.title.deposit.to.share');
  // A single account leaves nothing to select, so its number is plain text. With no account the
  // paragraph stays empty.
  if (accounts.length < 2) return <p className={styles.account}>{accounts[0]?.accountNumber}</p>;
  return (
    <div className={styles.account}>
      <p className={text.body}>{label}</p>
      <Selector selected={election.accountNumber ?? undefined} handleSelect={chooseAccount} />
    </div>
  );
}

/** The name in which the shares are registered. */
function Certificate() {
  // The name is shown but cannot be edited here: the field is disabled and its change handler does
  // nothing.
  const { nameOnCertificate } = useEspp();
  const label = t('wizard.espp.distribution.method.name.on.certificate.label');
  return (
    <div className={styles.certificate}>
      <p className={styles.label}>{label}</p>
      <TextInput
        aria-label={label}
        text={nameOnCertificate}
        handleOnChange={() => {}}
        errorMessage=""
        disabled
      />
    </div>
  );
}
