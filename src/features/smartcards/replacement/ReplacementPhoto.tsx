import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FilePicker } from '@/components/filePicker/FilePicker';
import { BaseText } from '@/components/text/BaseText';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { useCheckedPhoto } from '@/services/files/useCheckedPhoto';
import { AvatarPlaceholder } from '@/theme/icons/menu';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { Note } from './Note';

interface ReplacementPhotoProps {
  photo?: PickedFile;
  onChange: (photo?: PickedFile) => void;
}

/** Asks for the photo that a child's new card shows. */
export const ReplacementPhoto = ({ photo, onChange }: ReplacementPhotoProps) => {
  const formatMessage = useFormatMessage();
  const { secondary } = useTheme().semantic.icon;
  return (
    <Section>
      <Title role="heading">{formatMessage('menuScreen.newVexoCard.image.title')}</Title>
      <FilePicker
        value={photo ? [photo] : []}
        onFileAdd={useCheckedPhoto(onChange)}
        onFileRemove={() => onChange()}
        max={1}
        label=""
        showUploadButton={!photo}
        enableDocumentUpload={false}
        galleryGridColumnNum={1}
        cropEnabled
        cropWidth={140}
        cropHeight={178}
      >
        <Request>
          <Note disableTitle content={formatMessage('menuScreen.newVexoCard.image.note')} />
          <Example>
            <AvatarPlaceholder width={96} height={96} color={secondary} />
            <BodyText>
              {formatMessage('menuScreen.newVexoCard.imageRequirement')}
              <Bold>{formatMessage('menuScreen.newVexoCard.imageRequirementBold')}</Bold>
            </BodyText>
          </Example>
          <PrimaryButton>{formatMessage('menuScreen.newVexoCard.image.upload')}</PrimaryButton>
        </Request>
      </FilePicker>
    </Section>
  );
};

const Section = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Request = styled.View(({ theme }) => ({ gap: theme.margins.md }));

const Example = styled.View(({ theme }) => ({ alignItems: 'center', gap: theme.margins.sm }));

const Bold = styled(BaseText)({ fontWeight: 700 });

const Title = styled(BodyText)(({ theme }) => ({ fontSize: theme.fontSizes.md2, fontWeight: 700 }));
