/*
 * Builds the header of the calling points screen, with the duration and the operator as chips at
 * the right. The chips are hidden from screen readers, and a spoken title gives their content
 * instead, along with where the train is if it is visible. That title asks for the focus when the
 * screen loads.
 */
import { useRef } from 'react';
import type { View } from 'react-native';
import { useOnLoadFocus } from '@/components/accessibility/useOnLoadFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { BaseText } from '@/components/text/BaseText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { ServiceType } from '../legs/ServiceType';
import type { ShownTrain } from './useCallingPointsTrain';

interface CallingPointsHeaderProps {
  duration: string;
  operatorName?: string;
  operatorCode?: string;
  legMode?: string;
  train: ShownTrain;
  /**
   * Decides whether the spoken title mentions the train's position. The position is handed over
   * either way, so the message has to respect this flag.
   */
  isTrainVisible: boolean;
  onGoBackPressed: () => void;
}

/** Longer names of operators do not fit beside the duration. */
const LONGEST_NAME_ON_LINE = 19;

/**
 * `operatorName` defaults to an empty string, so its length can be measured and its chip text left
 * out without a check for undefined.
 */
export const CallingPointsHeader = ({
  duration,
  operatorName = '',
  operatorCode,
  legMode,
  train,
  isTrainVisible,
  onGoBackPressed,
}: CallingPointsHeaderProps) => {
  const formatMessage = useFormatMessage();
  // One ref links two parts: the header attaches it to an element, and the hook moves the focus
  // there. Without `focusRef` below, the hook would have nothing to focus.
  const spokenTitle = useRef<View>(null);
  useOnLoadFocus(spokenTitle);
  return (
    <NavigationHeader
      multiLine
      titleSRLabel={formatMessage('commonJourneysCallingPoints.screen.sr.header', {
        duration,
        operator: operatorName,
        showTrain: isTrainVisible,
        isAtStation: train.isAtStation,
        location: train.location,
      })}
      focusRef={spokenTitle}
      onGoBackPressed={onGoBackPressed}
      rightSection={
        <Chips aria-hidden $isWrapped={operatorName.length > LONGEST_NAME_ON_LINE}>
          <Chip>
            <Text>{duration}</Text>
          </Chip>
          <Chip>
            <ServiceType legMode={legMode} operatorCode={operatorCode} />
            {operatorName !== '' && <Operator numberOfLines={1}>{operatorName}</Operator>}
          </Chip>
        </Chips>
      }
    />
  );
};

/**
 * A name of 19 characters keeps both chips on one line; from 20 on they may wrap, which puts the
 * operator below the duration.
 */
const Chips = styled.View<{ $isWrapped: boolean }>(({ theme, $isWrapped }) => ({
  flexDirection: 'row',
  flexWrap: $isWrapped ? 'wrap' : 'nowrap',
  justifyContent: 'flex-end',
  gap: theme.margins.xs1,
}));

const Chip = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  paddingVertical: theme.paddings.xs,
  paddingHorizontal: theme.paddings.sm,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.badge.info,
}));

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));

/**
 * Together with `numberOfLines={1}`, the width limit cuts a very long name short instead of
 * letting it squeeze the rest of the header.
 */
const Operator = styled(Text)({ maxWidth: 165 });
