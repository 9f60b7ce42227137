import { PageLink } from '@/components/modals/PageLink';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { RailcardBand } from '../RailcardBand';

/** Tells customers without a railcard what one is good for. */
export const NoDRCPromo = () => {
  const formatMessage = useFormatMessage();
  const { drcInfoLink } = useConfig();
  return (
    <Block testID="NO_DRC_PROMO">
      <RailcardBand />
      <Title role="heading" testID="DRC_MAIN_SUBHEADING_TITLE">
        {formatMessage('drc.noDRCPromo.title')}
      </Title>
      <BodyText>{formatMessage('drc.noDRCPromo.content')}</BodyText>
      <PageLink
        label={formatMessage('drc.noDRCPromo.content_1') + formatMessage('drc.noDRCPromo.link')}
        url={drcInfoLink}
        destination={formatMessage('drc.faq.link.sr.hintDestination')}
      />
    </Block>
  );
};

const Block = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
}));
