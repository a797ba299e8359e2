/*
 * Draws the form for one entry, either open for editing or disabled for review. It is controlled:
 * a change becomes a whole new entry handed to onChange, and shows once the parent passes that
 * entry back. The type has to come first, since the identifier and the country are rendered only
 * when there is one.
 */
import { ComboBox, ComboOption, TextInput } from '../kit/index.ts';
import styles from './CatFields.module.css';
import {
  type CatEntry,
  IDENTIFIER_TYPES,
  identifierMaxLength,
  withIdentifier,
  withIdentifierType,
} from './catEntry.ts';
import type { Country } from './requests/catQueries.ts';
import { t } from './texts.ts';

export interface CatFieldsProps {
  entry: CatEntry;
  onChange: (entry: CatEntry) => void;
  /**
   * Ids may repeat in this list, so the options below take their index as key.
   */
  countries: readonly Country[];
  isLoadingCountries: boolean;
  /** Shows the entry for review, without a way to change it. */
  isPreview: boolean;
}

/** What is asked, and why, with the fields for the answer. */
export function CatFields({ entry, onChange, countries, isLoadingCountries, isPreview }: CatFieldsProps) {
  const { identifierType, identifier, country } = entry;
  // Shared by both lists, so that the review disables them alike. The text input has to be given
  // isPreview separately.
  const comboBox = {
    isDisabled: isPreview,
    isMobileNativeSelect: false,
    isSelectMenuUsingPortal: false,
    scrollToContainerOnClick: true,
  };
  // The identifier input has the type as its key: a new type mounts a fresh input, with nothing
  // left over from the one before.
  return (
    <main className={styles.content}>
      <div className={styles.headline}>
        <h2>{t(isPreview ? 'cr:review.options.text' : 'cr:choose.options.text')}</h2>
        <p>{t('cr:subtitle')}</p>
      </div>
      {/* Identity numbers stay as they are typed, and out of what the web view remembers of fields. */}
      <form
        className={styles.fields}
        data-preview={isPreview || undefined}
        autoComplete="off"
        autoCorrect="off"
        autoCapitalize="off"
        spellCheck={false}
        onSubmit={(event) => event.preventDefault()}
      >
        <ComboBox
          {...comboBox}
          placeholder={t('cr:label.identifier.type')}
          selectedValue={identifierType ?? ''}
          onChange={({ value }) => {
            // The list reports a plain value. Looking it up narrows it to a known type, and a
            // value that is not among them leaves the entry as it is.
            const chosen = IDENTIFIER_TYPES.find((type) => type === value);
            if (chosen) onChange(withIdentifierType(entry, chosen));
          }}
          dataTestId="select-identifier-type"
        >
          {IDENTIFIER_TYPES.map((type) => (
            <ComboOption key={type} value={type} label={t(`cr:${type}`)} />
          ))}
        </ComboBox>
        {identifierType && (
          <>
            <TextInput
              key={identifierType}
              placeholder={t(`cr:${identifierType}`)}
              value={identifier}
              maxLength={identifierMaxLength(identifierType)}
              onChange={(text) => onChange(withIdentifier(entry, text))}
              isDisabled={isPreview}
              dataTestId="identifier-value"
            />
            <ComboBox
              {...comboBox}
              placeholder={t('cr:label.country')}
              // Countries may share an id. What is sent is the name.
              selectedValue={country?.label ?? ''}
              onChange={(chosen) => onChange({ ...entry, country: chosen })}
              isLoading={isLoadingCountries}
              dataTestId="country-select"
            >
              {countries.map(({ countryId, name }, index) => (
                <ComboOption key={index} value={countryId} label={name} />
              ))}
            </ComboBox>
          </>
        )}
      </form>
    </main>
  );
}
