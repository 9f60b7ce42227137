/*
 * Provides the two blocks that show a smartcard: the holder's name and number beside a picture of
 * the card, and a list of benefits for those without one. Both take their layout from the styled
 * views at the end, which are constants and can stand below the components because they are read
 * only on rendering.
 */
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { Tick } from '@/theme/icons/alerts';
import { VexoSmartcard, VexoSmartcardPhone } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** The customer's own card, with a line below unless it is the last in its block. */
export const HeldSmartcard = ({ isrn, isLast = false }: { isrn?: string; isLast?: boolean }) => {
  // Either part of the name may be missing; filtering before the join avoids a stray space.
  const { firstNames, surname } = useSession();
  return (
    <Held $isLast={isLast}>
      <VexoSmartcard style={{ width: 84, height: 54 }} resizeMode="contain" />
      <Column>
        <BodyText>{[firstNames, surname].filter(Boolean).join(' ')}</BodyText>
        {isrn ? <BodyText>{isrn}</BodyText> : null}
      </Column>
    </Held>
  );
};

/**
 * The entries double as React keys and must stay distinct.
 */
const benefits = [
  'plan.delivery.smart.benefit1',
  'plan.delivery.smart.benefit2',
  'plan.delivery.smart.benefit3',
] as const;

/** For customers who do not hold a card yet. */
export const SmartcardBenefits = () => {
  const formatMessage = useFormatMessage();
  const { positive } = useTheme().semantic.icon;
  return (
    <Benefits>
      <Column>
        {benefits.map((benefit) => (
          <Benefit key={benefit}>
            <Tick width={20} height={20} color={positive} />
            <Words>{formatMessage(benefit)}</Words>
          </Benefit>
        ))}
      </Column>
      <VexoSmartcardPhone style={{ width: 96, height: 160 }} resizeMode="contain" />
    </Benefits>
  );
};

/**
 * The last card in a block loses both the line and the padding above it, so no gap is left at the
 * bottom.
 */
const Held = styled.View<{ $isLast: boolean }>(({ theme, $isLast }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.md,
  marginTop: theme.margins.sm,
  paddingBottom: $isLast ? 0 : theme.paddings.md,
  borderBottomWidth: $isLast ? 0 : 1,
  borderColor: theme.semantic.border.primary,
}));

const Benefits = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  marginTop: theme.margins.sm,
}));

/**
 * Takes the width that the fixed-size picture leaves over, in both blocks.
 */
const Column = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.sm }));

const Benefit = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

/**
 * Lets a long text wrap beside the tick instead of running past the row.
 */
const Words = styled(BodyText)({ flex: 1 });
