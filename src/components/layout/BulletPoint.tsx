import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { useFontScale } from '@/components/text/useFontScale';
import { openUrl } from '@/services/links';
import { Circle } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

type BulletPointProps = {
  children: string;
  /** Opened when the text is pressed and the customer agrees to leave the app. */
  link?: string;
  noMargin?: boolean;
};

const SIZE = 6;

export const BulletPoint = ({ children, link, noMargin = false }: BulletPointProps) => (
  <Row $noMargin={noMargin}>
    <Bullet width={SIZE} height={SIZE} $fontScale={Math.min(useFontScale().fontScale, 2)} />
    <Content>
      {link ? (
        <ActionModal
          accessibilityLabel={children}
          accessibilityHintUrl={link}
          onAgree={() => openUrl(link)}
        >
          <Words $isLink>{children}</Words>
        </ActionModal>
      ) : (
        <Words $isLink={false}>{children}</Words>
      )}
    </Content>
  </Row>
);

const Row = styled.View<{ $noMargin: boolean }>(({ theme, $noMargin }) => ({
  flex: 1,
  // Otherwise browsers give all bullets of a column the same height.
  minHeight: 'auto',
  flexDirection: 'row',
  alignItems: 'flex-start',
  marginVertical: $noMargin ? 0 : theme.margins.sm2,
}));

const Bullet = styled(Circle)<{ $fontScale: number }>(({ theme, $fontScale }) => ({
  // Half of the first line, less half of the bullet.
  marginTop: 10 * $fontScale - SIZE / 2,
  marginRight: theme.margins.sm,
  color: theme.semantic.icon.secondary,
}));

const Content = styled.View({ flex: 1 });

const Words = styled(BaseText)<{ $isLink: boolean }>(({ theme, $isLink }) => ({
  color: $isLink ? theme.semantic.text.title : theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
