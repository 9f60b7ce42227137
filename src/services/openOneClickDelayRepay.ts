import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { openInMenu } from './openInMenu';

export const openOneClickDelayRepay = () =>
  openInMenu(Config.enableNativeOCDRFeature ? Routes.OCDR_NAVIGATION : Routes.OCDR)();
