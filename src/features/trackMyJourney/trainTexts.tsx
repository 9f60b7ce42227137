import { View } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { BodyText, SecondaryText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';

export const GeneralText = SecondaryText;

export const BoldContrast = styled(BaseText)<{ isDisabled?: boolean }>(({ theme, isDisabled }) => ({
  color: isDisabled ? theme.semantic.text.secondary : theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));

export const WarningText = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.notice,
}));

export const WarningBoldText = styled(BoldContrast)(({ theme }) => ({
  color: theme.semantic.text.notice,
}));

const StruckText = styled(SecondaryText)({ textDecorationLine: 'line-through' });

/** With its date, so that a delay over midnight is no early train. */
type StopTime = ServiceTime | TimeText;

const readTime = (time: StopTime) => new ServiceTime(time || '');

const write = (time: StopTime) => {
  const moment = readTime(time);
  return moment.isValid ? moment.formatTime() : '';
};

interface TimetableTimeProps {
  /** The timetable's time: of the arrival or, at the first stop, of the departure. */
  sta?: StopTime;
}

interface DelayedTrainTimeProps extends TimetableTimeProps {
  /** The new time. */
  eta?: StopTime;
}

export const DelayedTrainTime = ({ eta, sta }: DelayedTrainTimeProps) =>
  readTime(eta) < readTime(sta) ? (
    <SecondaryText>{write(sta)}</SecondaryText>
  ) : (
    <View>
      <StruckText>{write(sta)}</StruckText>
      <WarningBoldText>{write(eta)}</WarningBoldText>
    </View>
  );

export const OfficiallyCanceledTrainTime = ({ sta }: TimetableTimeProps) => (
  <View>
    <StruckText>{write(sta)}</StruckText>
    <WarningText>{useFormatMessage()('tmj.cancelled')}</WarningText>
  </View>
);

export const UnknownDelayedTrainTime = ({ sta }: TimetableTimeProps) => (
  <View>
    <StruckText>{write(sta)}</StruckText>
    <WarningText>{useFormatMessage()('tmj.delayed')}</WarningText>
  </View>
);
