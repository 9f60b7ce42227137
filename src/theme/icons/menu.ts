/*
 * Makes the icons for the menu, the account and the settings. Round ones are a sign cut out of a
 * disc of 20, with the scale chosen for each sign, and plain ones use the sign as it is. Their
 * colour is left to the icon throughout.
 */
import account from '@mdi/svg/svg/account.svg';
import accountBoxOutline from '@mdi/svg/svg/account-box-outline.svg';
import accountCircle from '@mdi/svg/svg/account-circle.svg';
import accountDetailsOutline from '@mdi/svg/svg/account-details-outline.svg';
import accountOutline from '@mdi/svg/svg/account-outline.svg';
import bookOpenVariant from '@mdi/svg/svg/book-open-variant.svg';
import cog from '@mdi/svg/svg/cog.svg';
import cogOutline from '@mdi/svg/svg/cog-outline.svg';
import home from '@mdi/svg/svg/home.svg';
import lock from '@mdi/svg/svg/lock.svg';
import lockOutline from '@mdi/svg/svg/lock-outline.svg';
import logout from '@mdi/svg/svg/logout.svg';
import magnify from '@mdi/svg/svg/magnify.svg';
import scaleBalance from '@mdi/svg/svg/scale-balance.svg';
import shieldCheckOutline from '@mdi/svg/svg/shield-check-outline.svg';
import trainVariant from '@mdi/svg/svg/train-variant.svg';
import tuneVertical from '@mdi/svg/svg/tune-vertical.svg';
import weatherNight from '@mdi/svg/svg/weather-night.svg';
import { box, cutOut, place } from './compose';
import { toStyledIcon } from './toStyledIcon';

/**
 * Only the house moves up, by 0.3. cutOut sets the ground at 12 + 0.3 / 0.6 = 12.5 in the sign's
 * units, which brings the disc back to 12 after scaling.
 */
export const HomeCircle = toStyledIcon(cutOut(home, 0.6, { y: 11.7 }));
export const PlanCircle = toStyledIcon(cutOut(magnify, 0.6));
export const LiveCircle = toStyledIcon(cutOut(trainVariant, 0.6));
export const AccountCircle = toStyledIcon(accountCircle);
export const AccountDetails = toStyledIcon(accountDetailsOutline);
export const AccountFilled = toStyledIcon(account);
export const AccountOutline = toStyledIcon(accountOutline);
export const AvatarMockup = toStyledIcon(accountBoxOutline);
/**
 * Both parts have the same colour, the square at 0.12 and the figure in full. The middle must be
 * given as 48 twice, since box and place otherwise use 12. At 3.4 the figure's square is 81.6 wide
 * and spans 7.2 to 88.8.
 */
export const AvatarPlaceholder = toStyledIcon({
  width: 96,
  height: 96,
  parts: [
    { d: box(96, 96, 12, { x: 48, y: 48 }), fillOpacity: 0.12 },
    place(account, 3.4, { x: 48, y: 48 }),
  ],
});
export const Settings = toStyledIcon(cog);
export const SettingsOutline = toStyledIcon(cogOutline);
export const Preferences = toStyledIcon(tuneVertical);
export const Policy = toStyledIcon(shieldCheckOutline);
export const LegalCircle = toStyledIcon(cutOut(scaleBalance, 0.58));
export const LegalNotices = toStyledIcon(scaleBalance);
export const LogoutCircle = toStyledIcon(cutOut(logout, 0.55, { x: 12.4 }));
export const DarkModeCircle = toStyledIcon(cutOut(weatherNight, 0.6));
export const Book = toStyledIcon(bookOpenVariant);
export const Locked = toStyledIcon(lock);
export const Padlock = toStyledIcon(lockOutline);
