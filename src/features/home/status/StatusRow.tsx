import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { MajorDisruption, Warning } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { Theme } from '@/theme/theme';
import type { Severity } from './severity';

const getLook = ({ semantic: { background, text } }: Theme, severity?: Severity) => {
  switch (severity) {
    case 'notice':
      return { background: background.banner.notice, color: text.noticeBold, Icon: Warning };
    case 'severe':
      return {
        background: background.banner.negative,
        color: text.negativeBold,
        Icon: MajorDisruption,
      };
    default:
      return { background: background.component, color: text.secondary };
  }
};

interface StatusRowProps extends ViewProps {
  /** The route's colour, at the row's start. */
  readonly mark: ReactNode;
  readonly name: string;
  readonly status?: string;
  readonly severity?: Severity;
}

/** How one route runs. Large letters put the status below the name. */
export const StatusRow = ({ mark, name, status, severity, ...others }: StatusRowProps) => {
  const { isLargeFont } = useFontScale();
  const { background, color, Icon } = getLook(useTheme(), severity);
  return (
    <Row {...others} $background={background}>
      {mark}
      <Texts $isStacked={isLargeFont}>
        <Name $isStacked={isLargeFont}>{name}</Name>
        <StatusArea $isStacked={isLargeFont}>
          <Status $color={color} $isBold={Icon !== undefined} $isStacked={isLargeFont}>
            {status}
          </Status>
          {Icon && <Icon width={20} height={20} color={color} />}
        </StatusArea>
      </Texts>
    </Row>
  );
};

const Row = styled.View<{ $background: string }>(({ theme, $background }) => ({
  flexDirection: 'row',
  minHeight: 44,
  borderWidth: 1,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.xs,
  backgroundColor: $background,
  overflow: 'hidden',
}));

const Texts = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flex: 1,
  flexDirection: $isStacked ? 'column' : 'row',
  alignItems: $isStacked ? 'flex-start' : 'center',
  gap: theme.margins.xs,
  padding: theme.paddings.xs3,
}));

const Name = styled(BaseText)<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flex: $isStacked ? undefined : 1,
  color: theme.semantic.text.primary,
  fontSize: 16,
}));

const StatusArea = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: $isStacked ? 'flex-start' : 'flex-end',
  columnGap: theme.margins.xs,
  ...($isStacked ? { paddingLeft: theme.paddings.sm } : { maxWidth: '60%' }),
}));

const Status = styled(BaseText)<{ $color: string; $isBold: boolean; $isStacked: boolean }>(
  ({ $color, $isBold, $isStacked }) => ({
    flexShrink: 1,
    color: $color,
    fontSize: 16,
    fontWeight: $isBold ? 600 : 'normal',
    textAlign: $isStacked ? 'left' : 'right',
  }),
);
