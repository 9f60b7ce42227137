import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { formatOrdinals } from '@/components/layout/formatOrdinals';
import { BodyText, BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { DRManualLeg } from './journeyLegs';

interface ManualLegItemProps {
  /** From 0. */
  legNum: number;
  /** Without it the leg cannot be removed. */
  onRemoveItem?: () => void;
  children: ReactNode;
}

/** One leg of the journey, under its number. */
export const ManualLegItem = ({ legNum, onRemoveItem, children }: ManualLegItemProps) => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
  const number = formatOrdinals(legNum + 1);
  return (
    <Card>
      <Heading>
        <BoldText role="heading">
          {formatMessage('drClaim.journeyManualInput.form.legNum', { number })}
        </BoldText>
        {onRemoveItem && (
          <Pressable
            role="button"
            aria-label={formatMessage('drClaim.journeyManualInput.form.removeLeg.sr', { number })}
            hitSlop={10}
            onPress={onRemoveItem}
          >
            <Delete width={24} height={24} color={icon.secondary} />
          </Pressable>
        )}
      </Heading>
      {children}
    </Card>
  );
};

/** What the customer has chosen for a leg. */
export const LegSummary = ({ from, to, service }: Omit<DRManualLeg, 'departingAround'>) => {
  const formatMessage = useFormatMessage();
  const direct = formatMessage('drClaim.journeyManualInput.form.direct').toUpperCase();
  return (
    <>
      <BodyText>{[service.departureTime.slice(0, 5), direct].join('  ')}</BodyText>
      <BodyText>
        {[from.name, to.name].join(formatMessage('drClaim.previousClaimsList.to'))}
      </BodyText>
    </>
  );
};

const Card = styled.View(({ theme: { semantic, margins, paddings } }) => ({
  gap: margins.md,
  padding: paddings.md,
  borderWidth: 1,
  borderColor: semantic.border.primary,
  borderRadius: semantic.radius.m,
  backgroundColor: semantic.background.component,
}));

const Heading = styled.View({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});
