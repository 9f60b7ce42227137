/*
 * Shows the actions of a ticket card as a list of pressable rows, folded away behind a button
 * until the customer opens it. On the confirmation page the button is left out and just the first
 * action appears. Whether the list is unfolded is state of the card, while whether a single row is
 * open comes from the caller through `isOpen`, so it survives folding the list.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { CardText } from '@/components/tickets/cardElements';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/**
 * `text` also serves as the React key of the row, so it must be unique within one card.
 */
export interface CardOption {
  readonly text: string;
  /** Replaces the text for screen readers. */
  readonly spokenText?: string;
  readonly Icon: Icon;
  readonly onPress: () => void;
  /** False for an option that leaves the app's own screens. */
  readonly hasCaret?: boolean;
  /** Set for what opens below its row rather than another screen. */
  readonly isOpen?: boolean;
  /**
   * Rendered only while `isOpen` is true.
   */
  readonly below?: ReactNode;
}

interface CardOptionsProps {
  /** The first one is always there. */
  options: readonly CardOption[];
  /** Shows nothing but the first option. */
  isConfirmationPage: boolean;
}

/** What else can be done with a ticket. */
export const CardOptions = ({ options, isConfirmationPage }: CardOptionsProps) => {
  const formatMessage = useFormatMessage();
  const [collapsed, setCollapsed] = useState(true);
  // This return has to stay below the hooks, which must run in the same order on each render. With
  // an empty list the slice is empty too, and no row appears.
  if (isConfirmationPage) {
    return <OptionList options={options.slice(0, 1)} />;
  }
  return (
    <View>
      <SecondaryButton
        iconEnd={collapsed ? CaretDown : CaretUp}
        aria-label={formatMessage('tickets.showOptions.sr', { collapsed })}
        aria-expanded={!collapsed}
        onPress={() => setCollapsed(!collapsed)}
      >
        {formatMessage(collapsed ? 'tickets.showOptions' : 'tickets.hideOptions')}
      </SecondaryButton>
      {!collapsed && <OptionList options={options} />}
    </View>
  );
};

/**
 * Position and count go into the spoken label, so the second of four rows is announced with 2 and
 * 4.
 */
const OptionList = ({ options }: Pick<CardOptionsProps, 'options'>) => (
  <View>
    {options.map((option, index) => (
      <OptionRow key={option.text} {...option} order={index + 1} count={options.length} />
    ))}
  </View>
);

const OptionRow = ({
  text,
  spokenText = text,
  Icon,
  onPress,
  hasCaret = true,
  isOpen,
  below,
  order,
  count,
}: CardOption & { order: number; count: number }) => {
  const formatMessage = useFormatMessage();
  const { primary, secondary } = useTheme().semantic.icon;
  // Three cases: undefined means the row leads elsewhere and gets the plain caret, true gives the
  // caret up, false the caret down. The undefined value also leaves `aria-expanded` unset, so such
  // a row is not announced as something that unfolds.
  const End = isOpen === undefined ? Caret : isOpen ? CaretUp : CaretDown;
  // `below` sits beside the row, not inside it, so that presses on it do not trigger the row's
  // `onPress`.
  return (
    <>
      <Row
        role="button"
        aria-label={formatMessage('tickets.optionAction.sr', {
          optionOrder: order,
          optionsCount: count,
          action: spokenText,
        })}
        aria-expanded={isOpen}
        onPress={onPress}
        $isFirst={order === 1}
      >
        <Icon width={24} height={24} color={primary} />
        <Label>{text}</Label>
        {hasCaret && <End width={18} height={18} color={secondary} />}
      </Row>
      {isOpen && below}
    </>
  );
};

const CaretDown = styled(Caret)({ transform: [{ rotate: '90deg' }] });

const CaretUp = styled(Caret)({ transform: [{ rotate: '-90deg' }] });

const Row = styled.Pressable<{ $isFirst: boolean }>(({ theme, $isFirst }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 48,
  paddingVertical: theme.paddings.sm,
  borderTopWidth: $isFirst ? 0 : 1,
  borderColor: theme.semantic.border.primary,
}));

/**
 * Takes the free width, which pushes the caret to the end of the row.
 */
const Label = styled(CardText)({ flex: 1 });
