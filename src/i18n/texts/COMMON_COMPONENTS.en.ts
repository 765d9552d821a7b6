export const COMMON_COMPONENTS = {
  PICKER_MODAL: { 'btn.save': 'Save', 'btn.cancel': 'Cancel' },
  DATE_PICKER: { 'btn.save': 'Save', 'btn.cancel': 'Cancel' },
};
