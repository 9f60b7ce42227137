/*
 * Shows the picture of phone and card with a "scanning" text whose dots count up, and on Android a
 * warning while NFC is off. Two hooks with timers of their own drive it, one for the dots and one
 * that keeps asking whether NFC is on. Both timers stop on unmount.
 */
import { useEffect, useState } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isNfcEnabled } from '@/platform/nfc';
import { isAndroid, isIOS } from '@/platform/system';
import { Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { PhoneCardImages, type PhoneCardImagesProps } from './PhoneCardImages';

const DOTS = 3;
const DOT_MS = 1000;
const NFC_CHECK_MS = 1500;

/**
 * Counts 0, 1, 2, 3 and then 0 again, since (3 + 1) % 4 is 0; a round takes four seconds.
 */
const useDots = () => {
  const [count, setCount] = useState(0);
  useEffect(() => {
    // The updater form is needed because the effect runs once and would otherwise keep seeing the
    // first count.
    const timer = setInterval(() => setCount((last) => (last + 1) % (DOTS + 1)), DOT_MS);
    return () => clearInterval(timer);
  }, []);
  return count;
};

/**
 * Starts as on, so no warning flashes up before the first check, which comes after 1.5 seconds.
 * Polling lets the warning appear or vanish while the screen stays open.
 */
const useIsNfcOn = () => {
  const [isOn, setIsOn] = useState(true);
  useEffect(() => {
    // A failed check leaves the last known answer in place.
    const checkNfc = () => isNfcEnabled().then(setIsOn, () => {});
    const timer = setInterval(checkNfc, NFC_CHECK_MS);
    return () => clearInterval(timer);
  }, []);
  return isOn;
};

/** Shows that the phone waits for a card, and how to hold it. */
export const ScanningAnimation = ({
  isLoadingProducts = false,
  value,
}: Pick<PhoneCardImagesProps, 'isLoadingProducts' | 'value'>) => {
  const formatMessage = useFormatMessage();
  const { semantic } = useTheme();
  const dots = useDots();
  const isNfcOff = !useIsNfcOn();
  const scanning = formatMessage('ticketsScreen.nfc.inProgress.scanning');

  // The label leaves out the dots, so it stays the same while they change. Visible and transparent
  // dots add up to three: with dots at 1, one is seen and two are hidden.
  return (
    <>
      {isAndroid() && isNfcOff && (
        <NfcWarning role="alert">
          <Warning width={36} height={36} color={semantic.icon.notice} />
          <WarningText>{formatMessage('ticketsScreen.nfcDisabled')}</WarningText>
        </NfcWarning>
      )}
      <Space />
      <PhoneCardImages isCardOnTop={isIOS()} isLoadingProducts={isLoadingProducts} value={value} />
      <Scanning aria-label={scanning}>
        {scanning}
        {'.'.repeat(dots)}
        {/* Keeps the width, so that the text stays where it is. */}
        <Hidden>{'.'.repeat(DOTS - dots)}</Hidden>
      </Scanning>
      <Space />
    </>
  );
};

/**
 * One above and one below share the free height equally, which centres the picture and its text.
 */
const Space = styled.View({ flexGrow: 1 });

const NfcWarning = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  marginTop: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const WarningText = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Scanning = styled(BaseText)(({ theme }) => ({
  marginTop: theme.margins.lg,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 'bold',
  textAlign: 'center',
}));

const Hidden = styled(BaseText)({ color: 'transparent' });
