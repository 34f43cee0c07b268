/**
 * Props for a text field that keeps the focus when something else in its dialog is pressed, as on a
 * phone. A browser would take it before the press is reported.
 */
export const holdsDialogFocus: object = { dataSet: { holdsFocus: true } };
