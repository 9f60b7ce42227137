/*
 * Opens the phone's share sheet, giving the title also as iOS's subject or the dialog's title.
 */
import { Share } from 'react-native';
import type { OpenShareSheet } from './shareSheet';
import { isIOS } from './system';

export const openShareSheet: OpenShareSheet = async (title, message) => {
  await Share.share({ title, message }, isIOS() ? { subject: title } : { dialogTitle: title });
};
