import { useWindowDimensions } from 'react-native';
import type { FileRecord } from '@/components/filePicker/fileRecords';
import { emailAddress } from '@/components/forms/formRules';
import { useFontScale } from '@/components/text/useFontScale';
import { ColorSchemas } from '@/config/appearance';
import { ServiceTime } from '@/model/ServiceTime';
import {
  deviceManufacturer,
  deviceModel,
  operatingSystem,
  operatingSystemVersion,
} from '@/platform/deviceModel';
import { applicationVersion, buildNumber, getFirstInstallTime } from '@/platform/installation';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { useTheme } from '@/theme/ThemeProvider';
import type { FeedbackEvent } from './feedbackParameters';
import type { Review } from './requests';

interface Feedback {
  readonly feedback: string;
  readonly email: string;
  readonly wantsReply: boolean;
  readonly images: readonly FileRecord[];
}

/** Without a wish for a reply the field is hidden, and may hold half an address. */
const readAddress = (entered: string) => emailAddress.safeParse(entered).data;

const readInstallDate = async () => {
  try {
    return ServiceTime.fromDate(await getFirstInstallTime()).formatISOForAPI();
  } catch {
    return '';
  }
};

/** Returns a function that adds to the customer's words what helps to understand them. */
export const useReview = (event: FeedbackEvent) => {
  const { width, height } = useWindowDimensions();
  const { fontScale } = useFontScale();
  const { colorSchema } = useTheme();
  const { isAuthenticated, customerId, email: ownEmail } = useSession();
  const { orderId, paidOrder } = useSelector(({ order }) => order);

  return async ({ feedback, email, wantsReply, images }: Feedback): Promise<Review> => ({
    reviewText: feedback,
    deviceName: `${deviceManufacturer} ${deviceModel}`,
    os: operatingSystem,
    osVersion: operatingSystemVersion,
    appVersion: applicationVersion,
    screenSize: `${width}x${height}`,
    systemFontScale: `${fontScale}`,
    buildNumber: Number.parseInt(buildNumber, 10),
    isDarkMode: colorSchema === ColorSchemas.DARK,
    isAuthenticated,
    firstInstallDate: await readInstallDate(),
    event,
    doNotReply: !wantsReply,
    email: readAddress(email) || (isAuthenticated && ownEmail) || undefined,
    customerId: (isAuthenticated && customerId) || undefined,
    orderId: paidOrder.id || orderId || undefined,
    images,
  });
};
