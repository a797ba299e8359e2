/*
 * Draws the small tile that tells a participant whom to ask: an advisor, or the service centre
 * when there is none. `AdvisorTile` makes that choice and sets the class, which is 'serviceGroup'
 * also for an advisor with an empty type. The advisor's tile offers the details through `onOpen`
 * and may link to an appointment page, which opens in a window of its own.
 */
import { readStorage } from '@zek/responsive-common-ui/host';
import { safeAddress } from '@zek/responsive-common-ui/safe-content';
import type { MouseEvent } from 'react';
import type { Advisor } from './advisor.ts';
import { t } from './advisorTexts.ts';

interface AdvisorTileProps {
  /** Null for the service centre, which has telephones only. */
  advisor: Advisor | null;
  /**
   * Called by the details button alone, so the service centre never uses it.
   */
  onOpen: () => void;
}

/** Name and telephone of whom the participant can ask. */
export const AdvisorTile = ({ advisor, onOpen }: AdvisorTileProps) => (
  <div className="pb__profileTileWrapper float-right">
    <div className={`pb__profileTile  ${advisor?.type || 'serviceGroup'}`}>
      {advisor ? <Tile advisor={advisor} onOpen={onOpen} /> : <ServiceCentre />}
    </div>
  </div>
);

/**
 * Numbers found in session storage win over the ones written here. `??` falls back only on null or
 * undefined, so a stored empty string would show as empty.
 */
const ServiceCentre = () => (
  <>
    <div className="pb__profileName">{t('faPortlet.faTile.FAPortletHeader')}</div>
    <div className="pb__profileContact">
      {t('faPortlet.faTile.US')}
      {readStorage('contactUS', 'session') ?? '800-555-0100'}
    </div>
    <div className="pb__profileContact">
      {t('faPortlet.faTile.OutsideUS')}
      {readStorage('contactOutsideUS', 'session') ?? '+1 212-555-0100'}
    </div>
  </>
);

/**
 * Only the name and the details button are there in any case; title, role, division, telephone,
 * appointment and picture each depend on their own field.
 */
function Tile({ advisor, onOpen }: { advisor: Advisor; onOpen: () => void }) {
  const { isPerson, card, tilePhone, imagePath } = advisor;
  // Without an address, `safeAddress` is not called. The link is drawn only if a non-empty address
  // comes out of it.
  const appointment = advisor.appointment && safeAddress(advisor.appointment);
  return (
    <>
      {isPerson && <div className="pb__profileTitle">{t('faPortlet.faTile.FAPortletTitle')}</div>}
      <div className="pb__profileName">{card.faOrTeamName}</div>
      {card.designation && <div className="pb__profileRole">{card.designation}</div>}
      {card.companyDivision && <div className="pb__profileDept">{card.companyDivision}</div>}
      {tilePhone && <div className="pb__profileContact">{tilePhone}</div>}
      {appointment && (
        <a className="pb__link" data-qa="lnkScheduleAppointment" href={appointment} onClick={openAppointment}>
          {t('faPortlet.faTile.ScheduleAppointment')}
        </a>
      )}
      <button type="button" className="pb__link" data-qa="lnkViewDetails" onClick={onOpen}>
        {t('faPortlet.faTile.ViewDetails')}
      </button>
      {imagePath && (
        <img
          className="pb__profileImg"
          data-qa="imgFA"
          src={`/DRAVWebApp${imagePath}`}
          alt="advisor Profile"
          aria-label="advisory profile image"
        />
      )}
    </>
  );
}

/**
 * The size and position ask the browser for a separate small window rather than a tab. Adding
 * `noopener` to this list would make `window.open` return null, and the handler below needs the
 * window it returns.
 */
const WINDOW =
  'scrollbars=yes,resizable=yes,status=no,location=no,toolbar=no,menubar=no,width=600,height=300,left=100,top=100';

/**
 * Reads the address from the link itself, so it needs nothing from the tile and can stand outside
 * it. `currentTarget` is the link even when the click lands on something within it.
 */
function openAppointment(event: MouseEvent<HTMLAnchorElement>): void {
  // Otherwise the browser would also follow the link in this page.
  event.preventDefault();
  // Gives null when the browser blocks the window, hence the check before `opener` is cleared.
  const opened = window.open(event.currentTarget.href, 'Schedule an Appointment', WINDOW);
  // The other site must not lead this page away.
  if (opened) opened.opener = null;
}
