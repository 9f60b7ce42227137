import { Fragment } from 'react';
import { FilePickerSelectedGallery } from '@/components/filePicker/FilePickerSelectedGallery';
import { Card } from '@/components/layout/Card';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BaseText } from '@/components/text/BaseText';
import { BodyText, BoldText } from '@/components/text/presets';
import type { FormatMessage } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { ClaimDetailsSection } from './useClaimDetails';

/** The lines as one sentence. */
const getAccessibilityText = (
  { title, detailsArr }: ClaimDetailsSection,
  formatMessage: FormatMessage,
) => {
  const lines = detailsArr.map(
    ({ value, image }) =>
      ` ${value},${image ? formatMessage('drClaim.claimDetails.imageSelected.sr') : ''}`,
  );
  return `${title}:${lines.join('')}`;
};

interface ClaimDetailsItemProps {
  item: ClaimDetailsSection;
  /** Without it nothing can be changed. */
  onEdit?: () => void;
  /** Whether the step that changes it is about to open. */
  isOpening?: boolean;
}

/** One card of the review: some of the answers, and a link to change them. */
export const ClaimDetailsItem = ({ item, onEdit, isOpening = false }: ClaimDetailsItemProps) => {
  const formatMessage = useFormatMessage();
  const { title, detailsArr, editScreen } = item;
  return (
    <Card>
      <Lines accessible role="group" aria-label={getAccessibilityText(item, formatMessage)}>
        <BoldText>{title}</BoldText>
        {detailsArr.map(({ value, image }) => (
          <Fragment key={value}>
            <BodyText>{value}</BodyText>
            {image && <FilePickerSelectedGallery files={[image]} galleryStyle={leftAligned} />}
          </Fragment>
        ))}
      </Lines>
      {isOpening && <LoadingIndicator showMargin={false} />}
      {editScreen && onEdit && !isOpening && (
        <EditLink
          role="link"
          aria-label={formatMessage('drClaim.claimDetails.edit.sr', { sectionName: title })}
          hitSlop={15}
          onPress={onEdit}
        >
          <EditText>{formatMessage('drClaim.claimDetails.edit')}</EditText>
        </EditLink>
      )}
    </Card>
  );
};

const leftAligned = { alignSelf: 'flex-start' } as const;

const Lines = styled.View(({ theme }) => ({ gap: theme.margins.sm }));

const EditLink = styled.Pressable({ alignSelf: 'flex-start' });

const EditText = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.md,
  fontWeight: 500,
  textDecorationLine: 'underline',
}));
