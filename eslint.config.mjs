import reactHooks from 'eslint-plugin-react-hooks';
import {defineConfig} from 'eslint/config';
import tseslint from 'typescript-eslint';

export default defineConfig(
  {ignores: ['dist', 'android', 'node_modules', '.expo', '.cache']},
  tseslint.configs.recommended,
  reactHooks.configs.flat.recommended,
  {
    files: ['src/**/*.{ts,tsx}', 'demo/**/*.ts', 'tests/**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/consistent-type-imports': ['error', {fixStyle: 'inline-type-imports'}],
      '@typescript-eslint/no-unused-vars': [
        'error',
        {argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true},
      ],
      // The types know it, the engine on Android doesn't.
      'no-restricted-properties': ['error', {property: 'toSorted', message: 'Sort a copy.'}],
      // An animation's shared value is written through its `value`; the rule takes that for a mutation.
      'react-hooks/immutability': 'off',
      // What the compiler passes over is drawn again with everything around it.
      'react-hooks/todo': 'error',
    },
  },
  {files: ['**/*.{js,cjs}'], rules: {'@typescript-eslint/no-require-imports': 'off'}},
);
