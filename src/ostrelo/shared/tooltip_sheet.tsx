/*
 * Shows a tooltip's title and paragraphs in a modal sheet. The loader passes on a component
 * declared further down, so it mustn't run until this module has been evaluated.
 */
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Page } from '#/design_system/widgets/navigation/page';
import { modal, type Page as RouterPage } from '#/platform/router/page';
import type { TooltipInfo } from '#/sdk_model/common/tooltip_info';
import css from './tooltip_sheet.module.css';

/** Explains a field, in the backend's words. */
export const TooltipSheet: RouterPage<TooltipInfo> = modal(async () => ({ default: Explanation }), { open: 0.5 });

/**
 * A paragraph gets a heading if it has an icon or a title; the inner `title` hides the sheet's
 * own. Paragraphs carry no id, so their position is the key.
 */
const Explanation = ({ title, paragraphs }: TooltipInfo) => (
  <Page title={title}>
    <div className={css.paragraphs}>
      {paragraphs.map(({ icon, text, title }, index) => (
        <section key={index}>
          {(icon || title) && (
            <h2>
              <Icon name={findIcon(icon)} />
              {title}
            </h2>
          )}
          <p>{text}</p>
        </section>
      ))}
    </div>
  </Page>
);
