import { createRoot } from 'react-dom/client';

createRoot(document.getElementById('app')!).render(<button type="button">Ready</button>);
