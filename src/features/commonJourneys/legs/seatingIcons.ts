import { TsaInfoKey } from '@/config/liveBoards';
import {
  TsaGreenDark,
  TsaGreenLight,
  TsaOrange,
  TsaRed,
  TsaYellow,
} from '@/theme/icons/seatAvailability';

/** From the emptiest train to the fullest. */
export const seatingIcons = {
  [TsaInfoKey.GREEN_DARK]: TsaGreenDark,
  [TsaInfoKey.GREEN_LIGHT]: TsaGreenLight,
  [TsaInfoKey.YELLOW]: TsaYellow,
  [TsaInfoKey.ORANGE]: TsaOrange,
  [TsaInfoKey.RED]: TsaRed,
} as const;
