/*
 * Shows a service bulletin in short form and wraps it in the modal that holds the whole of it. A
 * bulletin comes in two forms: a plain text gets a card built here, with an icon, the shortened
 * text and room for a caret, while a structured one is left to the banner. In both cases the modal
 * receives the full bulletin, not the shortened text.
 */
import { BulletinBanner } from '@/components/bulletins/BulletinBanner';
import { type ServiceNotice, shortenBulletin } from '@/components/bulletins/bulletinRules';
import { BaseText } from '@/components/text/BaseText';
import { MajorDisruption } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { ServiceBulletinModal } from './ServiceBulletinModal';

interface ServiceBulletinProps {
  bulletin?: ServiceNotice | null;
  /** Whether a bulletin that is only a text can be opened as well. */
  pressable?: boolean;
}

/** A bulletin in one line; a press opens it in full. */
export const ServiceBulletin = ({ bulletin, pressable = false }: ServiceBulletinProps) => {
  // The theme is read before the early returns because hooks must run in the same order on each
  // render.
  const { iconColor, caretColor } =
    useTheme().commonJourneys.detailsScreen.bulletin.item.disruption;
  if (!bulletin) {
    return null;
  }
  // `pressable` decides both the caret and the press, so a caret shows only on a card that opens.
  if (typeof bulletin === 'string') {
    return (
      <ServiceBulletinModal bulletin={bulletin} pressable={pressable}>
        <Card>
          <IconColumn $width={50}>
            <MajorDisruption width={22} height={22} color={iconColor} />
          </IconColumn>
          <Text>{shortenBulletin(bulletin)}</Text>
          <IconColumn $width={30}>
            {pressable && <Caret width={15} height={15} color={caretColor} />}
          </IconColumn>
        </Card>
      </ServiceBulletinModal>
    );
  }
  // `pressable` is not passed on here: the modal's default of true applies, and a structured
  // bulletin opens whatever the caller chose.
  return (
    <ServiceBulletinModal bulletin={bulletin}>
      <BulletinBanner bulletin={bulletin} />
    </ServiceBulletinModal>
  );
};

const Card = styled.View(({ theme }) => {
  const { borderColor, backgroundColor } =
    theme.commonJourneys.detailsScreen.bulletin.item.disruption;
  return {
    flexDirection: 'row',
    paddingVertical: theme.paddings.sm,
    borderWidth: 1,
    borderRadius: 8,
    borderColor,
    backgroundColor,
  };
});

/**
 * The width stays fixed even when the caret is absent, so the text keeps the same measure in both
 * cases.
 */
const IconColumn = styled.View<{ $width: number }>(({ $width }) => ({
  width: $width,
  alignItems: 'center',
  justifyContent: 'center',
}));

const Text = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.commonJourneys.detailsScreen.bulletin.item.disruption.textColor,
  fontSize: theme.fontSizes.md,
}));
