import { useState } from 'react';
import { useSWRConfig } from 'swr';
import type { PickedFile } from '@/platform/imagePicker';
import { useQorbPhotoUpload } from '@/services/files/useQorbPhotoUpload';
import { useSession } from '@/services/session/useSession';
import { uploadQorbsImage } from './requests';

/** The photo on the customer's mobile tickets, which is stored as soon as it is picked. */
export const useQorbPhoto = (stored?: string) => {
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  /** Null once the customer has removed the photo; missing while the stored one is shown. */
  const [picked, setPicked] = useState<PickedFile | null>();
  const kept = stored ? { name: 'photo', type: 'image/jpeg', uri: stored } : undefined;

  const { uploading, upload } = useQorbPhotoUpload(async (photo) => {
    await uploadQorbsImage(customerId, photo);
    setPicked(photo);
    if (photo.data) {
      const address = `data:${photo.type};base64,${photo.data}`;
      mutate(['qorbsImage', customerId], address, { revalidate: false });
    }
  });

  return {
    photo: picked === undefined ? kept : (picked ?? undefined),
    uploading,
    upload,
    /** Takes the photo off the screen only; the back end keeps it until there is another. */
    remove: () => setPicked(null),
  };
};
