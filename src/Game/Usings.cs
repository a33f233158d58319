// The rooms of the game know each other, so each is named once, here.
global using Tumbrix.Core.Injection;
