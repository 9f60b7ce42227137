import { CaretButton } from '@/components/buttons/CaretButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { InformationSection, InformationText } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { ActionModal } from '@/components/modals/ActionModal';
import { PdfModal } from '@/components/modals/PdfModal';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openUrl } from '@/services/links';
import { getConfig } from '@/services/settings/settingsSlice';
import { useSelector } from '@/store/hooks';
import { styled } from '@/theme/styled';

/** The operator's documents on accessible travel. The back end decides which there are. */
export const AccessibleTravelPolicy = () => {
  const formatMessage = useFormatMessage();
  const { documents } = useSelector(getConfig);

  return (
    <Screen
      title={formatMessage('accessibleTravelPolicyScreen.title')}
      titleSRLabel={formatMessage('accessibleTravelPolicyScreen.sr.title')}
    >
      <InformationSection title={formatMessage('accessibleTravelPolicyScreen.leaflet')}>
        <DocumentRow kind="leaflet" url={documents.accessibleDocumentLeafletPdfUrl} />
        <DocumentRow
          kind="leaflet"
          isEasyRead
          url={documents.accessibleDocumentLeafletPdfEasyReadUrl}
        />
        <OtherVersions url={documents.accessibleWordLargePrintAudioUrl} />
      </InformationSection>
      <InformationSection title={formatMessage('accessibleTravelPolicyScreen.policy')}>
        <DocumentRow kind="policy" url={documents.accessibleDocumentPolicyPdfUrl} />
        <DocumentRow
          kind="policy"
          isEasyRead
          url={documents.accessibleDocumentPolicyPdfEasyReadUrl}
        />
      </InformationSection>
      <InformationSection title={formatMessage('accessibleTravelPolicyScreen.rollingStock')}>
        <DocumentRow kind="rollingStock" url={documents.accessibleDocumentRollingStockUrl} />
      </InformationSection>
    </Screen>
  );
};

interface DocumentRowProps {
  kind: 'leaflet' | 'policy' | 'rollingStock';
  isEasyRead?: boolean;
  /** Without an address there is no such document. */
  url?: string | null;
}

const DocumentRow = ({ kind, isEasyRead = false, url }: DocumentRowProps) => {
  const formatMessage = useFormatMessage();
  if (!url) return null;
  return (
    <PdfModal
      pdfUrl={url}
      title={formatMessage(`accessibleTravelDocuments.${kind}.title`)}
      close={formatMessage(`accessibleTravelDocuments.${kind}.close`)}
      error={formatMessage(`accessibleTravelDocuments.${kind}.error`)}
      errorExtra={<WebsiteButton />}
      srTrigger={formatMessage(`accessibleTravelDocuments.${kind}.sr.trigger`)}
      srTriggerHintDestination={
        kind === 'rollingStock'
          ? undefined
          : formatMessage(`accessibleTravelDocuments.${kind}.sr.trigger.hintDestination`)
      }
    >
      <CaretButton
        label={formatMessage(
          isEasyRead
            ? 'accessibleTravelPolicyScreen.easyToReadVersion'
            : 'accessibleTravelPolicyScreen.pdfVersion',
        )}
      />
    </PdfModal>
  );
};

/** The way out when a document cannot be shown. */
const WebsiteButton = () => {
  const formatMessage = useFormatMessage();
  const { accessibleDocumentFallbackUrl } = useConfig();
  return (
    <Website>
      <ActionModal
        accessibilityLabel={formatMessage('accessibleTravelPolicyScreen.sr.fallback')}
        accessibilityHintDestination={formatMessage(
          'accessibleTravelPolicyScreen.sr.fallback.hintDestination',
        )}
        accessibilityHintUrl={accessibleDocumentFallbackUrl}
        onAgree={() => openUrl(accessibleDocumentFallbackUrl)}
      >
        <PrimaryButton
          accessibilityLabel={formatMessage('accessibleTravelPolicyScreen.sr.errorFallbackButton')}
        >
          {formatMessage('accessibleTravelPolicyScreen.errorFallbackButton')}
        </PrimaryButton>
      </ActionModal>
    </Website>
  );
};

const OtherVersions = ({ url }: { url?: string | null }) => {
  const formatMessage = useFormatMessage();
  if (!url) return null;
  const text = formatMessage('accessibleTravelPolicyScreen.wordLargePrintAudio');
  return (
    <ActionModal
      accessibilityLabel={text}
      accessibilityHintDestination={formatMessage(
        'accessibleTravelPolicyScreen.wordLargePrintAudio.sr.hintDestination',
      )}
      accessibilityHintUrl={url}
      onAgree={() => openUrl(url)}
    >
      <InformationText>
        {text}
        <Underlined>
          {formatMessage('accessibleTravelPolicyScreen.wordLargePrintAudioHere')}
        </Underlined>
      </InformationText>
    </ActionModal>
  );
};

const Website = styled.View(({ theme }) => ({ width: '100%', marginTop: theme.margins.lg }));

const Underlined = styled(InformationText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
