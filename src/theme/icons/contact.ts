/*
 * Makes the icons for ways to get in touch, from signs of the package used whole, cut out of a
 * disc, or cut out of one another.
 */
import at from '@mdi/svg/svg/at.svg';
import chat from '@mdi/svg/svg/chat.svg';
import email from '@mdi/svg/svg/email.svg';
import emailOpenOutline from '@mdi/svg/svg/email-open-outline.svg';
import emailOutline from '@mdi/svg/svg/email-outline.svg';
import forumOutline from '@mdi/svg/svg/forum-outline.svg';
import headset from '@mdi/svg/svg/headset.svg';
import message from '@mdi/svg/svg/message.svg';
import messageText from '@mdi/svg/svg/message-text.svg';
import phone from '@mdi/svg/svg/phone.svg';
import phoneMessage from '@mdi/svg/svg/phone-message.svg';
import { cutOut, place } from './compose';
import { toStyledIcon } from './toStyledIcon';

export const Phone = toStyledIcon(phone);
export const Text = toStyledIcon(messageText);
export const TextRelay = toStyledIcon(phoneMessage);
/**
 * The handset is left out of the bubble, not painted on it. Its transform also shrinks the large
 * square that the clip is made of, which then still runs from about -46 to 79 across and so covers
 * the whole icon.
 */
export const WhatsApp = toStyledIcon({
  parts: [place(chat, 1)],
  hole: place(phone, 0.52, { y: 10.5 }),
});
export const WebChat = toStyledIcon(forumOutline);
export const Mail = toStyledIcon(emailOutline);
export const Email = toStyledIcon(email);
export const Envelope = toStyledIcon(emailOpenOutline);
export const AlternateEmail = toStyledIcon(at);
/**
 * Under the even-odd rule an outline inside the message's own outline comes out solid again.
 */
export const MessageCircle = toStyledIcon(cutOut(messageText, 0.56));
export const MessageFilled = toStyledIcon(message);
export const CustomerServiceCircle = toStyledIcon(cutOut(headset, 0.58));
