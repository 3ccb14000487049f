/*
 * Lets the passenger edit travel dates in a draft and returns them as the result of the sheet.
 * Only the apply button hands the draft over.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { DatePicker } from '#/design_system/widgets/forms/pickers/date_picker';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { accessibleNavigation } from '#/platform/accessibility';
import { useClose } from '#/platform/router/view';
import { type DateSelectionOptions, DateSelectionRouter } from '../search_trip_pages';

/** When to leave, and when to come back. */
export default function TravelDateScreen({ dates: given, ...options }: DateSelectionOptions) {
  // The given dates are just the starting value: later changes stay here until they are applied,
  // and a new `dates` prop wouldn't replace them.
  const [dates, setDates] = useState(given);
  // Addresses the whole sheet and not this step, as the sheet is what carries `TravelDates` as its
  // result.
  const close = useClose(DateSelectionRouter);
  const apply = () => close(dates);
  // Decides where the one apply button goes: at the end of the page with accessible navigation,
  // otherwise among the actions.
  const { isOn } = accessibleNavigation();

  return (
    <Page
      title={i18n('datePicker_title')}
      isFilled
      actions={
        !isOn && (
          <LinkButton spoken={i18n('picker_save_date_accessibility')} action={apply}>
            {i18n('apply')}
          </LinkButton>
        )
      }
      end={
        isOn && (
          <Button spoken={i18n('picker_save_date_accessibility')} action={apply}>
            {i18n('apply')}
          </Button>
        )
      }
    >
      <DatePicker dates={dates} onChange={setDates} {...options} />
    </Page>
  );
}
