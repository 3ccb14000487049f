import { Button } from '#/design_system/widgets/forms/button';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { i18n } from '#/i18n';
import css from './bot_help.module.css';

/** Offers a conversation with the bot. */
export const BotHelp = ({ onLaunch }: { onLaunch: () => void }) => (
  <Card>
    <div className={css.help}>
      <BotAvatar />
      <b>{i18n('bot_help_title')}</b>
      <p>{i18n('bot_help_message')}</p>
      <Button kind="secondary" action={onLaunch}>
        {i18n('bot_help_launch')}
      </Button>
    </div>
  </Card>
);

/** The bot's face. */
export const BotAvatar = () => (
  <span className={css.avatar}>
    <Icon name="Divers/railvo_bot" size={40} />
  </span>
);
