/** What a screen reader says for a checkbox: its label, then the form's error if there is one. */
export const checkboxLabel = (label = '', errorMessage = '') =>
  `${label} ${errorMessage && `, ${errorMessage}`}`;
