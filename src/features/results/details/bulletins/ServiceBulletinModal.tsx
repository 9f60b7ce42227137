/*
 * Makes its children pressable and shows the whole bulletin on a modal page when they are pressed.
 * The page's visibility is the only state: the press sets it, and the header's back button and the
 * page's own close request clear it through the same function. The page shows a typed title, the
 * description and, if the bulletin has a URL, a link that goes through a further modal before it
 * opens.
 */
import { type PropsWithChildren, useState } from 'react';
import { Pressable } from 'react-native';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { ActionModal } from '@/components/modals/ActionModal';
import { ModalPage } from '@/components/modals/ModalPage';
import { BaseText } from '@/components/text/BaseText';
import { BulletinType } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { MajorDisruption, Warning } from '@/theme/icons/alerts';
import { General } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getJpBulletinType, type ServiceNotice } from './bulletinRules';

/**
 * Picks the icon from the bulletin type. Any type other than a disruption or an alert gets the
 * general icon, which is larger and takes no colour from the theme here.
 */
const TypeIcon = ({ type }: { type: BulletinType }) => {
  const { icon } = useTheme().semantic;
  switch (type) {
    case BulletinType.DISRUPTION:
      return <MajorDisruption width={22} height={22} color={icon.negative} />;
    case BulletinType.ALERT:
      return <Warning width={22} height={22} color={icon.notice} />;
    default:
      return <General width={30} height={30} />;
  }
};

type ServiceBulletinModalInputs = PropsWithChildren<{
  bulletin: ServiceNotice;
  /**
   * When false the children are returned as they are, and neither the press area nor the page is
   * rendered.
   */
  pressable?: boolean;
}>;

/** A bulletin in full, opened by pressing its `children`. */
export const ServiceBulletinModal = ({
  children,
  bulletin,
  pressable = true,
}: ServiceBulletinModalInputs) => {
  const formatMessage = useFormatMessage();
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  // This return has to stay below the hooks, since `pressable` may change between renders and the
  // number of hooks may not.
  if (!pressable) {
    return children;
  }

  const isText = typeof bulletin === 'string';
  // A plain text becomes the title alone. Its description and URL are then undefined, so no link
  // is shown.
  const { title, description, url } = isText ? { title: bulletin } : bulletin;
  const heading = formatMessage('commonJourneyDetails.bulletinsModal.title');
  // The URL opens only from `onAgree`, so pressing the link alone does not leave the app.
  return (
    <>
      <Pressable role="link" onPress={() => setIsVisible(true)}>
        {children}
      </Pressable>
      <ModalPage isVisible={isVisible} onClose={close} label={heading}>
        <NavigationHeader
          titleSRLabel={heading}
          goBackSRLabel={formatMessage('messagesScreen.bannerModal.sr.goBack')}
          onGoBackPressed={close}
        />
        <Content>
          <Card>
            <TitleRow>
              <TypeIcon type={isText ? BulletinType.DISRUPTION : getJpBulletinType(bulletin)} />
              <Title>
                <HTMLRenderer source={title} />
              </Title>
            </TitleRow>
            <HTMLRenderer source={description} />
            {!!url && (
              <ActionModal accessibilityHintUrl={url} onAgree={() => openUrl(url)}>
                <Link>{formatMessage('commonJourneyDetails.bulletinsModal.cta')}</Link>
              </ActionModal>
            )}
          </Card>
        </Content>
      </ModalPage>
    </>
  );
};

/**
 * The outer style fills the page, while the padding belongs to the scrolled content and moves with
 * it.
 */
const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.paddings.md, paddingTop: 0 },
}))({ flex: 1 });

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.sm,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: 8,
  backgroundColor: theme.semantic.background.component,
}));

const TitleRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

/**
 * Takes the width left by the icon, so that a long title wraps beside it.
 */
const Title = styled.View({ flex: 1 });

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));
