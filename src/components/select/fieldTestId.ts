/** "Title (required)?" gives "ROOT_PRESSABLE_Title__required". */
export const fieldTestId = (label: string) =>
  `ROOT_PRESSABLE_${label
    .replace(/[?,!#$%^&*()]/g, ' ')
    .trim()
    .replaceAll(' ', '_')}`;
