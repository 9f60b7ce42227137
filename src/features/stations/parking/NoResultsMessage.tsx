/*
 * Says in a card that there is nothing to show: a warning badge over a title, then the banner of
 * `MoreInfo`. The card uses the title, the texts and the test ID itself; the props that are left
 * describe the link and pass on unchanged.
 */
import { BaseText } from '@/components/text/BaseText';
import { WarningSymbol } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { CompactCard } from '../CompactCard';
import { MoreInfo } from './MoreInfo';

interface NoResultsMessageProps {
  title: string;
  titleAccessibility: string;
  infoText: string;
  infoTextAccessibility: string;
  /** Leads to a web page once the customer agrees to leave. */
  infoLinkText?: string;
  accessibilityLabel?: string;
  accessibilityHintDestination?: string;
  accessibilityHintUrl?: string;
  testID?: string;
  /**
   * Has an effect only together with `infoLinkText`, because `MoreInfo` shows no modal without it.
   */
  onActionAgree?: () => void;
}

export const NoResultsMessage = ({
  title,
  titleAccessibility,
  infoText,
  infoTextAccessibility,
  infoLinkText,
  testID,
  ...link
}: NoResultsMessageProps) => (
  <CompactCard testID={testID}>
    <Centre>
      <Badge>
        <WarningSymbol width={26} height={26} color={useTheme().semantic.icon.notice} />
      </Badge>
      <Title aria-label={titleAccessibility}>{title}</Title>
    </Centre>
    <MoreInfo
      {...link}
      text={infoText}
      textSRLabel={infoTextAccessibility}
      linkText={infoLinkText}
    />
  </CompactCard>
);

const Centre = styled.View(({ theme }) => ({
  alignItems: 'center',
  gap: theme.margins.sm,
  marginBottom: theme.margins.md,
}));

/**
 * The radius is half of the side, 26 of 52, which turns the square into a circle around the
 * symbol.
 */
const Badge = styled.View(({ theme }) => ({
  alignItems: 'center',
  justifyContent: 'center',
  width: 52,
  height: 52,
  borderRadius: 26,
  backgroundColor: theme.semantic.background.banner.notice,
}));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.notice,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));
