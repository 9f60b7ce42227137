/*
 * Puts a label and a sub-label beside the brand's switch and a description below them, leaving out
 * any text that is missing or empty. The value is controlled by the parent, which hears of a
 * change through onValueChange.
 */
import type { PropsWithChildren } from 'react';
import { BrandSwitch } from '@/components/forms/BrandSwitch';
import { BodyText, BoldText, SmallText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

interface SwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /**
   * Without it the switch announces a general text that depends on whether it is on.
   */
  accessibilityLabel?: string;
  /** A factor of the toolkit's size. */
  size?: number;
  label?: string;
  subLabel?: string;
  description?: string;
  disable?: boolean;
}

/** An on/off control in the brand's colours, with its texts. */
export const Switch = ({
  value,
  onValueChange,
  accessibilityLabel,
  size = 1,
  label,
  subLabel,
  description,
  disable = false,
}: SwitchProps) => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Row>
        <Texts>
          {label ? <BoldText>{label}</BoldText> : null}
          {subLabel ? <BodyText>{subLabel}</BodyText> : null}
        </Texts>
        <BrandSwitch
          size={size}
          value={value}
          onValueChange={onValueChange}
          disabled={disable}
          accessibilityLabel={
            accessibilityLabel ?? formatMessage('delivery.switch.sr', { isOn: value })
          }
        />
      </Row>
      {description ? <SmallText>{description}</SmallText> : null}
    </>
  );
};

/**
 * Returns its children as they are and adds no view around them.
 */
export const SwitchWrapper = ({ children }: PropsWithChildren) => children;

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

/**
 * Rendered even without texts, so the switch stays at the end of the row.
 */
const Texts = styled.View({ flex: 1 });
