import type { PropsWithChildren } from 'react';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { navigate } from '@/services/navigation';
import { QuestionCircle } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

/** Puts a link to the sizes that fit on board beside a checkbox. */
export const MobilityGuideInfo = ({ children }: PropsWithChildren) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  return (
    <Row>
      <Box>{children}</Box>
      <Link
        role="link"
        aria-label={formatMessage('mobilityGuideInfo.sr')}
        hitSlop={10}
        onPress={() => navigate(Routes.MOBILITY_GUIDE)}
      >
        <QuestionCircle width={20} height={20} color={text.title} />
      </Link>
    </Row>
  );
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Box = styled.View({ flexShrink: 1, flexGrow: 1 });

const Link = styled.Pressable({
  width: 30,
  height: 30,
  alignItems: 'center',
  justifyContent: 'center',
});
