/*
 * Shows the trophies marked as new in a modal, with one line for each award type. The list in the
 * store is reduced to the latest new trophy per award type, and the number of lines then decides
 * whether the dialog opens and which wording it uses. The component keeps no state of its own:
 * closing only dispatches an action, and the dialog stays until the store holds no new trophy or a
 * tour opens.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { selectAwardTypes } from '#core/content/listedArticles.ts';
import { ModalDialog } from '#core/controls/ModalDialog.tsx';
import { Icon } from '#core/icons/Icon.tsx';
import { type Trophy, trophiesWereSeen } from '#core/participant/participant.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { TROPHIES } from './trophies.ts';

/** Tells the participant of the trophies that they have just earned. A tour that is open comes first. */
export function TrophyMessageBox() {
  const t = useTexts();
  const dispatch = useAppDispatch();
  const trophies = useAppSelector(({ participant }) => participant.achievedTrophies);
  const awardTypes = useAppSelector(selectAwardTypes);
  const isTourOpen = useAppSelector(({ quickTour }) => quickTour.isOpen);

  const lines = createTrophyContent(trophies);
  const closeMessageBox = () => dispatch(trophiesWereSeen());

  // Counts lines, not trophies: silver and gold earned together in one award type are one line,
  // and so get the wording for a single trophy.
  const isMultiple = lines.length > 1;
  return (
    <ModalDialog
      isOpen={lines.length > 0 && !isTourOpen}
      aria-label={t('message.multi.trophy.title')}
      onClose={closeMessageBox}
    >
      <div className={classes('message__body', isMultiple && 'message__body--multiple')}>
        {isMultiple && <h2 className="message__title">{t('message.multi.trophy.title')}</h2>}
        <ul data-unique="lst_messagetrophies">
          {lines.map(({ screenName, trophyLevel }) => {
            const { icon, title } = TROPHIES[trophyLevel];
            // A trophy whose award type is not in the list still gets its line, with an empty
            // name.
            const name = awardTypes.find(({ id }) => id === screenName)?.name ?? '';
            return (
              <li key={screenName}>
                <Icon iconType={icon} unique="ico_message" />
                {t(isMultiple ? 'message.multi.trophy.text' : 'message.single.trophy.text', t(title), name)}
              </li>
            );
          })}
        </ul>
      </div>
      <div className="message__footer">
        <button
          type="button"
          className={classes('message__button', isMultiple && 'message__button--multiple')}
          data-unique="btn_message"
          data-analytics-linktype="Popup"
          data-analytics-linkname="Popup close"
          onClick={closeMessageBox}
        >
          {t('global.close.label')}
        </button>
      </div>
    </ModalDialog>
  );
}

/** The latest new trophy of each award type, in the order of their ids. */
function createTrophyContent(trophies: readonly Trophy[]): Trophy[] {
  const latest = new Map<string, Trophy>();
  for (const trophy of trophies) {
    const known = latest.get(trophy.screenName);
    // Trophies already seen are skipped, however late they are. On equal timestamps the one
    // further down the list wins, because only a strictly later known trophy is kept.
    if (trophy.isNew && !(known && known.receivingTimestamp > trophy.receivingTimestamp))
      latest.set(trophy.screenName, trophy);
  }
  // The keys of the map are unique, so the comparison never meets two equal ids and needs no case
  // for them.
  return [...latest.values()].sort((one, other) => (one.screenName < other.screenName ? -1 : 1));
}
