import { useEffect, useState } from 'react';
import { ErrorView } from '#/design_system/widgets/components/error_view';
import { type Connection, network } from '#/platform/connectivity';

/** Stands in a page while the phone has no connection, and says what is missing without one. */
export function OfflineNotice({ title, text }: { title: string; text: string }) {
  const [connection, setConnection] = useState<Connection>();

  useEffect(() => {
    const { changes, connection } = network();
    void connection().then((now) => setConnection((told) => told ?? now));
    return changes.listen(setConnection);
  }, []);

  return connection === 'none' && <ErrorView title={title} text={text} illustration="offline_error" />;
}
