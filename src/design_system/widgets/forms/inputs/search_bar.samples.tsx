import { useState } from 'react';
import { SearchBar } from './search_bar';

const go = () => {};

function Search({ start = '', onMicro }: { start?: string; onMicro?: () => void }) {
  const [text, setText] = useState(start);
  return (
    <SearchBar value={text} onChange={setText} onSubmit={go} onMicro={onMicro} placeholder="Ville, gare, adresse…" />
  );
}

export const Plain = () => <Search />;
export const Filled = () => <Search start="Rennes" />;
export const WithMicro = () => <Search onMicro={go} />;
export const WithMicroFilled = () => <Search onMicro={go} start="Rennes" />;
