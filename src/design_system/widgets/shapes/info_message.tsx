import type { ReactNode } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { type InfoMessageType, messageIcons } from './message_type';
import css from './info_message.module.css';
import types from './message_type.module.css';

type Props = {
  type: InfoMessageType;
  /** Lies in a box of its colour that reaches the edges of the card around it; several of them form one block. */
  isBoxed?: boolean;
  children: ReactNode;
};

/** A remark on the content around it. */
export const InfoMessage = ({ type, isBoxed = false, children }: Props) => (
  <p className={`${types.colors} ${css.message}`} data-type={type} data-boxed={isBoxed}>
    <Icon name={messageIcons[type]} size={16} />
    <span>{children}</span>
  </p>
);
