// The JavaScript engine on Android knows no language's plurals.
import 'intl-pluralrules';
