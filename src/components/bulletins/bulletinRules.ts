import { BulletinCategory, BulletinSeverity, BulletinType } from '@/config/journeys';
import { JourneyLiveBulletinSeverity } from '@/config/liveBoards';
import type { Bulletin } from '@/model/journeyPlan/Journey';
import { removeHtmlTags } from '@/services/gateway/removeHtmlTags';

/** Live services may send a plain text instead of a bulletin. */
export type ServiceNotice = string | Bulletin;

/** A notice on a live board; a live train's own can be read as one as well. */
export interface LiveNotice {
  /** HTML. */
  readonly message?: string;
  readonly severity?: string;
}

export const BULLETING_STRING_MAX_LENGTH = 100;
export const BULLETING_DESCRIPTION_AS_TITLE_MAX_LENGTH = 60;

/** Cuts the text between words where possible. */
export const shortenBulletin = (
  text: string,
  limit = BULLETING_STRING_MAX_LENGTH,
  separator = ' ',
) => {
  if (text.length <= limit) {
    return text;
  }
  const end = text.lastIndexOf(separator, limit);
  return end < 0 ? text.slice(0, limit) : `${text.slice(0, end)}...`;
};

export const getBulletinTitle = ({ title, description }: Bulletin) =>
  removeHtmlTags(title ?? '') ||
  shortenBulletin(removeHtmlTags(description ?? ''), BULLETING_DESCRIPTION_AS_TITLE_MAX_LENGTH) ||
  null;

const getAlertType = ({ alert }: Bulletin) =>
  alert ? BulletinType.ALERT : BulletinType.INFORMATION;

export const getBulletinType = (bulletin: Bulletin): BulletinType =>
  bulletin.disruption ? BulletinType.DISRUPTION : getAlertType(bulletin);

/** The planner's own severity, which can differ from the type that the bulletin's flags give. */
export const getJpBulletinType = (bulletin: Bulletin): BulletinType =>
  bulletin.category === BulletinCategory.DISRUPTION && bulletin.severity === BulletinSeverity.P1
    ? BulletinType.DISRUPTION
    : getAlertType(bulletin);

export const getLiveBulletinType = ({ severity }: LiveNotice): BulletinType =>
  severity === JourneyLiveBulletinSeverity.MAJOR ? BulletinType.ALERT : BulletinType.INFORMATION;
