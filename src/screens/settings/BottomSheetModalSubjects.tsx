import type { RefObject } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceSheet } from '@/components/sheet/ChoiceSheet';
import { useLocale } from '@/i18n';

const subjects = ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map(
  (number) => `BOTTOM_SHEET.select_subject.issues.subject${number}` as const,
);

export type IssueSubject = (typeof subjects)[number];

interface BottomSheetModalSubjectsProps {
  forwardRef: RefObject<SheetHandle | null>;
  subject: IssueSubject | undefined;
  onSelectSubject: (subject: IssueSubject) => void;
}

/** What an issue is about. */
export function BottomSheetModalSubjects({
  forwardRef,
  subject,
  onSelectSubject,
}: BottomSheetModalSubjectsProps) {
  const { t } = useLocale();
  return (
    <ChoiceSheet
      forwardRef={forwardRef}
      title={t('BOTTOM_SHEET.select_subject.title')}
      choices={subjects.map((value) => ({ value, text: t(value) }))}
      chosen={subject}
      onChoose={onSelectSubject}
    />
  );
}
