import type { PropsWithChildren } from 'react';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { InfoPage } from '@/components/modals/InfoPage';
import { PageLink } from '@/components/modals/PageLink';
import { BulletinType } from '@/config/journeys';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { MajorDisruption, Warning } from '@/theme/icons/alerts';
import { General } from '@/theme/icons/places';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { getJpBulletinType, type ServiceNotice } from './bulletinRules';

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

type ServiceBulletinModalProps = PropsWithChildren<{
  bulletin: ServiceNotice;
  pressable?: boolean;
}>;

/** Shows a whole bulletin. A press on `children` opens it. */
export const ServiceBulletinModal = ({
  children,
  bulletin,
  pressable = true,
}: ServiceBulletinModalProps) => {
  const formatMessage = useFormatMessage();
  if (!pressable) {
    return children;
  }

  const isText = typeof bulletin === 'string';
  const { title, description, url } = isText ? { title: bulletin } : bulletin;
  return (
    <InfoPage
      trigger={children}
      label={formatMessage('commonJourneyDetails.bulletinsModal.title')}
      goBackSRLabel={formatMessage('messagesScreen.bannerModal.sr.goBack')}
    >
      <TitleRow>
        <TypeIcon type={isText ? BulletinType.DISRUPTION : getJpBulletinType(bulletin)} />
        <Title>
          <HTMLRenderer source={title} />
        </Title>
      </TitleRow>
      <HTMLRenderer source={description} />
      {!!url && (
        <PageLink label={formatMessage('commonJourneyDetails.bulletinsModal.cta')} url={url} />
      )}
    </InfoPage>
  );
};

const TitleRow = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Title = styled.View({ flex: 1 });
