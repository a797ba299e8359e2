import './start.ts';
import '../current/main.tsx';
